using System.Globalization;

namespace Engine;

/// <summary>
/// Steps of a player, one a line:
/// <code>
/// wait SECONDS
/// tap NAME             waits until the control can be tapped
/// try NAME             taps it if it can be tapped now
/// drag NAME DX DY      in pixels to the right and up
/// key NAME             "Escape" is the back key, "Command+V" pastes
/// type TEXT            into the field that was tapped
/// resize WIDTHxHEIGHT
/// pause SECONDS        hides the window and shows it again
/// expect NAME TEXT     fails unless the control shows this text
/// picture FILE
/// quit
/// </code>
/// A control is named like its object.
/// </summary>
public sealed class Script
{
    const string Known = "wait SECONDS, tap NAME, try NAME, drag NAME DX DY, key NAME, type TEXT, resize WIDTHxHEIGHT, pause SECONDS, "
        + "expect NAME TEXT, picture FILE, quit";

    Script(IReadOnlyList<ScriptStep> steps) => Steps = steps;

    internal IReadOnlyList<ScriptStep> Steps { get; }

    public static Script Parse(string text)
    {
        var steps = new List<ScriptStep>();
        var number = 0;
        foreach (var line in text.Split('\n'))
        {
            number++;
            var step = line.Trim();
            if (step != "") steps.Add(new(number, step, Read(step, number)));
        }

        var quit = steps.FindIndex(step => step.Text == "quit");
        return new(quit < 0 ? steps : steps[..(quit + 1)]);
    }

    static Func<ScriptHand, IEnumerable<object?>> Read(string step, int line)
    {
        var words = step.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        switch (words)
        {
            case ["wait", var time] when Number(time) is >= 0 and var seconds:
                return hand => hand.Wait(seconds);
            case ["tap", var name]:
                return hand => hand.Tap(name);
            case ["try", var name]:
                return hand => hand.TryTap(name);
            case ["drag", var name, var x, var y] when (Number(x), Number(y)) is ({ } right, { } up):
                return hand => hand.Drag(name, new((float)right, (float)up));
            case ["key", var name]:
                return hand => hand.Key(name);
            case ["type", _, ..]:
                return hand => hand.Type(Rest(step, words: 1));
            case ["resize", var size] when Size(size) is var (width, height):
                return hand => hand.Resize(width, height);
            case ["pause", var time] when Number(time) is >= 0 and var seconds:
                return hand => hand.Pause(seconds);
            case ["expect", var name, _, ..]:
                return hand => hand.Expect(name, Rest(step, words: 2));
            case ["picture", _, ..]:
                return hand => hand.Picture(Rest(step, words: 1));
            case ["quit"]:
                return hand => hand.Quit();
            default:
                throw new ScriptException($"Line {line}: \"{step}\" is no step. These are: {Known}.");
        }
    }

    static double? Number(string word) =>
        double.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && double.IsFinite(number) ? number : null;

    static (int Width, int Height)? Size(string word) =>
        word.Split('x') is [var width, var height] && int.TryParse(width, out var x) && int.TryParse(height, out var y) && x > 0 && y > 0
            ? (x, y)
            : null;

    /// <summary>What follows the first words, with its own spaces.</summary>
    static string Rest(string step, int words)
    {
        for (; words > 0; words--) step = step[step.IndexOf(' ')..].TrimStart();
        return step;
    }
}
