/*
 * Supplies densities to KRNScreen.dpi, which looks here after the remote overrides and before it
 * takes the figure the screen reports. The table is written as rows, one density with all its
 * models, and ByName turns it into one entry per model when the class is initialized. A model that
 * is not listed is not found, and the screen's own figure is used.
 */
namespace KestRune;

/// <summary>Dots per inch of the devices that are known to report a wrong density, by the name of their model.</summary>
static class KnownDensities
{
    /// <summary>
    /// Names must match Device.Model exactly, case included. Line breaks within a row only keep it
    /// readable.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, float> ByModel = ByName(
    [
        (132, """
            iPad1,1 iPad1,2 iPad2,1 iPad2,2 iPad2,3 iPad2,4
            """),
        (163, """
            iPad2,5 iPad2,6 iPad2,7 iPhone1,1 iPhone1,2 iPhone2,1 iPod1,1 iPod2,1 iPod3,1
            """),
        (264, """
            iPad3,1 iPad3,2 iPad3,3 iPad3,4 iPad3,5 iPad3,6 iPad4,1 iPad4,2 iPad4,3 iPad4,7 iPad4,8 iPad4,9 iPad6,3 iPad6,4
            iPad6,7 iPad6,8 iPad6,11 iPad6,12 iPad7,1 iPad7,2 iPad7,3 iPad7,4 iPad7,5 iPad7,6 iPad7,11 iPad7,12 iPad8,1 iPad8,2
            iPad8,3 iPad8,4 iPad8,5 iPad8,6 iPad8,7 iPad8,8 iPad8,9 iPad8,10 iPad8,11 iPad8,12 iPad11,3 iPad11,4 iPad11,6
            iPad11,7 iPad12,1 iPad12,2 iPad13,1 iPad13,2 iPad13,4 iPad13,5 iPad13,6 iPad13,7 iPad13,8 iPad13,9 iPad13,10
            iPad13,11 iPad13,16 iPad13,17 iPad13,18 iPad13,19 iPad14,3 iPad14,4 iPad14,5 iPad14,6
            """),
        (326, """
            iPad4,4 iPad4,5 iPad4,6 iPad5,1 iPad5,2 iPad5,3 iPad5,4 iPad11,1 iPad11,2 iPad14,1 iPad14,2 iPhone3,1 iPhone3,2
            iPhone3,3 iPhone4,1 iPhone5,1 iPhone5,2 iPhone5,3 iPhone5,4 iPhone6,1 iPhone6,2 iPhone7,2 iPhone8,1 iPhone8,4
            iPhone9,1 iPhone9,3 iPhone10,1 iPhone10,4 iPhone11,8 iPhone12,1 iPhone12,8 iPhone14,6 iPod4,1 iPod5,1 iPod7,1 iPod9,1
            """),
        (401, """
            iPhone7,1 iPhone8,2 iPhone9,2 iPhone9,4 iPhone10,2 iPhone10,5
            """),
        (458, """
            iPhone10,3 iPhone10,6 iPhone11,2 iPhone11,4 iPhone11,6 iPhone12,3 iPhone12,5 iPhone13,4 iPhone14,3 iPhone14,8
            """),
        (460, """
            iPhone13,2 iPhone13,3 iPhone14,2 iPhone14,5 iPhone14,7 iPhone15,2 iPhone15,3 iPhone15,4 iPhone15,5 iPhone16,1
            iPhone16,2 iPhone17,1 iPhone17,2 iPhone17,3 iPhone17,4 iPhone18,1 iPhone18,2 iPhone18,3 iPhone18,4
            """),
        (476, """
            iPhone13,1 iPhone14,4
            """),
    ]);

    /// <summary>
    /// The first row, for example, becomes six entries, from iPad1,1 to iPad2,4, each with the
    /// value 132.
    /// </summary>
    static Dictionary<string, float> ByName((float Density, string Models)[] rows)
    {
        var byName = new Dictionary<string, float>();
        foreach (var (density, models) in rows)
        {
            // A null separator array splits at any white space, line breaks included, and leaves
            // the comma inside a name alone. The cast selects the overload. A name listed twice
            // takes the density of the later row, without an error.
            foreach (var model in models.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)) byName[model] = density;
        }

        return byName;
    }
}
