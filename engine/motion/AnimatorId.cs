namespace Engine;

/// <summary>A number for each name of a state or parameter, the same in every run.</summary>
public static class AnimatorId
{
    public static int Of(string name)
    {
        var id = 2166136261u;
        foreach (var letter in name) id = (id ^ letter) * 16777619;
        return (int)id;
    }
}
