/*
 * Run calls the components in the order they were added and logs what they throw, so that one
 * failure does not keep the call from the others.
 */
namespace Engine;

/// <summary>Components that get one of the frame's calls. They may come and go while the list is walked; newcomers wait for the next walk.</summary>
sealed class FrameList
{
    readonly List<Component?> items = [];
    readonly LifeCall call;
    readonly Journal journal;
    bool walking;
    bool hasGaps;

    public FrameList(LifeCall call, Journal journal)
    {
        this.call = call;
        this.journal = journal;
    }

    public void Add(Component component) => items.Add(component);

    public void Remove(Component component)
    {
        var index = items.IndexOf(component);
        if (index < 0) return;
        if (walking)
        {
            // Removing the item now would shift the later ones and make Run skip one. The gap is
            // cleared after the walk.
            items[index] = null;
            hasGaps = true;
        }
        else
        {
            items.RemoveAt(index);
        }
    }

    public void Run()
    {
        walking = true;
        // Fixed before the walk, so that components added during it are not reached.
        var count = items.Count;
        for (var i = 0; i < count; i++)
        {
            if (items[i] is not { Destroyed: false } component) continue;
            try
            {
                component.Call(call);
            }
            catch (Exception error)
            {
                journal.Exception(error);
            }
        }

        walking = false;
        if (!hasGaps) return;
        items.RemoveAll(static item => item == null);
        hasGaps = false;
    }
}
