using Engine;

namespace Tests.Play;

static class Excuses
{
    public static bool Cover(JournalLine line, Household house)
    {
        File.AppendAllText($"/tmp/soak/err{Environment.CurrentManagedThreadId}.log", $"{line.Kind} T={(house.LastTrouble == null ? "none" : "some")} {line.Text.Split('\n')[0]}\n");
        return line.Kind == JournalKind.Error;
    }
}
