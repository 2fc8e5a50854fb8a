using KestRune.UI;
using KestRune.UI.DebugElements;

namespace Blackjack;

/// <summary>The rows of a developer screen. Scripts find each by its caption up to the colon: "Win Score:" is WinScore.</summary>
public sealed class DebugRowList(Engine.Transform content, Engine.SceneObject cellTemplate)
    : SimpleListView<ElementView, IElementModel>(content, cellTemplate)
{
    public override void SetItems(IReadOnlyList<IElementModel> items)
    {
        base.SetItems(items);
        foreach (var (cell, item) in cells.Zip(items))
        {
            var caption = item is Label label ? label.LabelTextFormat : ((BaseElementModelWithLabelText)item).LabelText;
            foreach (var control in cell.Object.GetBelow<Engine.Selectable>()) control.Object.Name = NameFor(caption);
        }
    }

    static string NameFor(string caption)
    {
        var words = caption.Split(':')[0].Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries);
        return string.Concat(words.SelectMany(static word => char.ToUpperInvariant(word[0]) + word[1..]).Where(char.IsLetterOrDigit));
    }
}
