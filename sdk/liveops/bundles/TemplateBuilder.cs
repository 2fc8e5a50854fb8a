/*
 * Builds a scene tree from a BundleDocument in three passes. Make walks the tree first, checking
 * each object and recording it after its children. Components are then added in that recorded
 * order, and last the clicks and timer ends are bound, when all components that could carry them
 * out exist. The list and the count are not reset, so each Build needs an instance of its own.
 */
using Engine;

namespace KestRune.LiveOps;

/// <summary>Turns the tree that a bundle describes into a template, within the limits of the format.</summary>
sealed class TemplateBuilder(Style style, IReadOnlyDictionary<string, Texture> pictures)
{
    public const int LongestText = 1000;

    const int MostObjects = 200;
    const int MostLevels = 16;
    const int MostComponents = 4;
    const float LargestMeasure = 1600;

    readonly TemplateLooks looks = new(style, pictures);

    // Children come before their parents here, so that a component finds those below it complete.
    readonly List<(BundleObject Written, SceneObject Made)> objects = [];
    int count;

    /// <exception cref="InvalidDataException">The tree names something that is not on the lists, or goes beyond a limit.</exception>
    public SceneObject Build(BundleDocument document)
    {
        var root = Make(document.Template, level: 1);
        root.Add(new LiveOpsPopupComponent { Type = document.Type });
        foreach (var (written, made) in objects)
        {
            // The sort is stable, so components of equal rank keep their written order.
            foreach (var component in written.Components.OfType<BundleComponent>().OrderBy(TemplateComponents.Rank))
            {
                made.Add(TemplateComponents.Make(component, made));
                // Three shown offers of 10 objects each add 30 to the count.
                // TemplateComponents.Make has already refused a Shown outside its range, so the
                // product stays small and positive.
                if (component.Type == "offer_container_group") Count(component.Shown * written.Children.Sum(SizeOfOffer));
            }
        }

        foreach (var (written, made) in objects) TemplateOperations.Bind(written, made, root);
        return root;
    }

    static void Check(BundleObject written)
    {
        if (written.Name is { } name && !CacheFile.IsPlainName(name)) throw new InvalidDataException($"\"{name}\" is no plain name");
        if (written.Text.Length > LongestText) throw new InvalidDataException($"a text is longer than {LongestText} characters");
        if (written.Components.Length > MostComponents) throw new InvalidDataException($"an object has more than {MostComponents} components");
        // Later steps go through both lists without testing for null and rely on this.
        if (written.Components.Contains(null) || written.Children.Contains(null)) throw new InvalidDataException("a list has an empty entry");

        float[] measures = [written.Width, written.Height, written.Gap ?? 0, Math.Abs(written.X), Math.Abs(written.Y)];
        // Asking for what is allowed also refuses NaN, which fails both comparisons. X and Y come
        // in as absolute values, so -1600 passes.
        if (!measures.All(measure => measure is >= 0 and <= LargestMeasure))
        {
            throw new InvalidDataException($"a measure is not between 0 and {LargestMeasure}");
        }
    }

    /// <summary>
    /// Counts the object itself too: one with two childless children gives 3.
    /// </summary>
    static int Size(BundleObject? written) => 1 + written!.Children.Sum(Size);

    /// <summary>The objects that a sequence copies for each offer that it shows.</summary>
    static int SizeOfOffer(BundleObject? written) =>
        written!.Components.Any(component => component!.Type == "offer_container") ? Size(written) : written.Children.Sum(SizeOfOffer);

    void Count(int more)
    {
        count += more;
        if (count > MostObjects) throw new InvalidDataException($"it has more than {MostObjects} objects, counting those that a sequence repeats");
    }

    /// <summary>
    /// The limits are tested before the object is made and before its children are visited, so an
    /// oversized tree stops early.
    /// </summary>
    SceneObject Make(BundleObject written, int level)
    {
        if (level > MostLevels) throw new InvalidDataException($"its tree is deeper than {MostLevels} levels");
        Count(1);
        Check(written);

        var (made, inside) = looks.Make(written);
        made.Name = written.Name ?? written.Kind;
        made.Active = written.Active;
        foreach (var child in written.Children) inside.Add(Make(child!, level + 1));
        objects.Add((written, made));
        return made;
    }
}
