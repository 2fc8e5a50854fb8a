using System.Globalization;
using Engine;

namespace KestRune.UI;

/// <summary>Shows a large whole number, such as a balance, and can count to a new one and say beside it what came or went.</summary>
public class KestruneValueLabel : Component
{
    const long NothingShown = int.MinValue;

    public KestruneValueNotificationLabel? notificationLabel;

    /// <summary>Seconds of one count.</summary>
    public float duration = 0.2f;

    /// <summary>Gives all figures the same width.</summary>
    public bool monospaceFont;

    public bool useCommaSeparatorFormat;

    /// <summary>In widths of an "m".</summary>
    public float monospaceWidth;

    public float commaSeparatorMonospaceWidth;

    long initialValue;
    long startingValue;
    long previousValue = NothingShown;
    long currentValue;
    long targetValue;
    bool isUpdating;
    float elapsedTime;
    IShowsText? label;

    /// <summary>Raised whenever the shown number changes, but not for the first number.</summary>
    public event Action? onValueChanged;

    public IShowsText Label => label ??= Get<IShowsText>()!;

    public void SetValue(long value, bool animate)
    {
        targetValue = value;
        startingValue = currentValue;
        if (!animate || !Object.ActiveInTree)
        {
            currentValue = targetValue;
            Write();
            return;
        }

        if (notificationLabel.Exists())
        {
            if (!isUpdating) initialValue = startingValue;
            notificationLabel.ShowValue(targetValue - initialValue);
        }

        elapsedTime = 0;
        if (!isUpdating) StartRoutine(Count());
    }

    protected override void OnEnabled()
    {
        if (!isUpdating) return;

        // It was switched off while it counted.
        isUpdating = false;
        currentValue = targetValue;
        Write();
    }

    IEnumerator<Wait?> Count()
    {
        isUpdating = true;
        while (elapsedTime < duration)
        {
            currentValue = startingValue + (long)Math.Floor((double)(elapsedTime / duration) * (targetValue - startingValue));
            Write();
            elapsedTime += Game.Clock.FrameSeconds;
            yield return null;
        }

        if (notificationLabel.Exists()) notificationLabel.HideValue();
        yield return null;
        currentValue = targetValue;
        Write();
        isUpdating = false;
    }

    void Write()
    {
        if (previousValue == currentValue) return;
        var text = currentValue.ToString(useCommaSeparatorFormat ? "n0" : "d", CultureInfo.InvariantCulture);
        Label.Text = monospaceFont ? WithFixedWidths(text) : text;
        var isFirst = previousValue == NothingShown;
        previousValue = currentValue;
        if (!isFirst) onValueChanged?.SafeInvoke();
    }

    string WithFixedWidths(string text)
    {
        var digits = string.Create(CultureInfo.InvariantCulture, $"<mspace={monospaceWidth}em>");
        var comma = string.Create(CultureInfo.InvariantCulture, $"<mspace={commaSeparatorMonospaceWidth}em>");
        return digits + text.Replace(",", $"{comma},{digits}", StringComparison.Ordinal);
    }
}
