/*
 * Swaps each layout element that holds piggy bank amounts for one with the same type and name,
 * whose value joins those amounts with the model's opt-in.
 */
namespace KestRune.LiveOps;

/// <summary>Puts the player's consent beside the amounts, in every element that shows them.</summary>
public sealed class OptInPiggyBankModelCompiler : IPiggyBankModelCompiler
{
    public void CompilePiggyBankModel(PiggyBankModel model)
    {
        foreach (var creative in model.Creatives)
        {
            var layout = creative.Layout ?? throw new InvalidDataException($"The piggy bank's \"{creative.InternalName}\" has no layout.");
            // Goes by index because elements are replaced in place; all others keep their position
            // and value.
            for (var i = 0; i < layout.Length; i++)
            {
                if (layout[i] is not ElementLayout<PiggyBankContainerLayoutValue> amounts) continue;
                layout[i] = new ElementLayout<OptInPiggyBankContainerLayoutValue>
                {
                    Type = amounts.Type,
                    InternalName = amounts.InternalName,
                    Value = new(model.PiggyBankOptIn, amounts.Value),
                };
            }
        }
    }
}
