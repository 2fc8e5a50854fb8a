using System.Collections;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace KestRune;

/// <summary>Reads lists and maps of records that stand for themselves without those that make no sense.</summary>
sealed class EntryContracts : DefaultContractResolver
{
    protected override JsonArrayContract CreateArrayContract(Type objectType)
    {
        var contract = base.CreateArrayContract(objectType);
        if (!StandsForItselfAttribute.Marks(contract.CollectionItemType)) return contract;
        contract.ItemConverter = new UnreadableAsAbsentConverter();
        contract.OnDeserializedCallbacks.Add(static (list, _) => CloseGaps((IList)list));
        return contract;
    }

    protected override JsonDictionaryContract CreateDictionaryContract(Type objectType)
    {
        var contract = base.CreateDictionaryContract(objectType);
        if (StandsForItselfAttribute.Marks(contract.DictionaryValueType)) contract.ItemConverter = new UnreadableAsAbsentConverter();
        return contract;
    }

    static void CloseGaps(IList list)
    {
        if (list.Count == 0) return;
        while (list.Contains(null)) list.Remove(null);

        // An empty list says something else than one of which nothing can be read.
        if (list.Count == 0) throw new JsonSerializationException("Nothing is left of a list.");
    }
}
