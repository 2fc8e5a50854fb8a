/*
 * Reads a record's public fields and properties by reflection and sorts their values into the
 * event's Data or Payload.
 */
using System.Reflection;

namespace Kestrune.Analytics;

/// <summary>Turns the record that declares an event into the event.</summary>
static class Declaration<T>
    where T : class
{
    /// <summary>
    /// Reflection promises no order, so the metadata token restores that of the declaration. Being
    /// static in a generic class, the lists are built once per record type.
    /// </summary>
    static readonly FieldInfo[] FixedKeys = [.. typeof(T).GetFields().OrderBy(static key => key.MetadataToken)];
    static readonly PropertyInfo[] GivenKeys = [.. typeof(T).GetProperties().OrderBy(static key => key.MetadataToken)];

    /// <summary>
    /// A record without the attribute leaves null here, and ToEvent then throws.
    /// </summary>
    public static KestruneAnalyticsEventAttribute Attribute { get; } = typeof(T).GetCustomAttribute<KestruneAnalyticsEventAttribute>()!;

    public static AnalyticsEvent ToEvent(T record)
    {
        var made = new AnalyticsEvent { Name = Attribute.Name, Categories = [.. Attribute.Categories, EventCategories.Global], Payload = [] };
        foreach (var key in FixedKeys) Put(key.Name, key.GetValue(record));
        foreach (var key in GivenKeys) Put(key.Name, key.GetValue(record));
        return made;

        // Names listed in DataKeys.Context go to Data, others to Payload. A repeated name
        // overwrites the earlier value.
        void Put(string key, object? value) => (DataKeys.Context.Contains(key) ? made.Data : made.Payload!)[key] = value;
    }
}
