namespace Kestrune.Analytics;

/// <summary>Registers components by category, at most one of each class.</summary>
static class DictionaryExtensions
{
    /// <summary>Appends the items to each category, except those of a class that it has already.</summary>
    public static void AddUniqueItems<T>(this Dictionary<string, List<T>> dictionary, List<T> items, string[] categories)
        where T : class
    {
        foreach (var category in categories)
        {
            if (!dictionary.TryGetValue(category, out var list)) dictionary[category] = list = [];
            foreach (var item in items)
            {
                if (!list.Exists(other => other.GetType() == item.GetType())) list.Add(item);
            }
        }
    }
}
