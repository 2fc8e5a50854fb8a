/*
 * Copies five descriptive fields of an event into a new dictionary for the Adjust and AppsFlyer
 * trackers, leaving out each that is null; an empty text is kept, and the payload is not passed
 * on.
 */
using Kestrune.Analytics;

namespace KestRune.Analytics;

/// <summary>What the attribution services hear of an event besides its name.</summary>
static class EventContext
{
    public static Dictionary<string, string> Context(this Event e)
    {
        var context = new Dictionary<string, string>();
        Put(DataKeys.GameType, e.GameType);
        Put(DataKeys.ScreenName, e.ScreenName);
        Put(DataKeys.ArgumentType, e.ArgumentType);
        Put(DataKeys.ArgumentValue, e.ArgumentValue);
        Put(DataKeys.Subgame, e.Subgame);
        return context;

        void Put(string key, string? value)
        {
            if (value != null) context[key] = value;
        }
    }
}
