namespace Engine;

/// <summary>Fades out the ends of a list where it scrolls on, through the control that lies over it.</summary>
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
