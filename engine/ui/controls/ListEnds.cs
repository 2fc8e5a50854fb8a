namespace Engine;

/// <summary>Lets a list fade out where it goes on, by the looks of the control that lies over it.</summary>
public sealed class ListEnds(ScrollView list) : Component
{
    readonly ScrollView list = list;

    protected override void OnLateUpdate()
    {
        var skin = Get<ControlSkin>()!;
        var (hidden, above) = (list.Hidden.Y, list.Distance.Y);
        skin.Face = skin.Face with { First = above < 1, Last = above > hidden - 1 };
    }
}
