using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>Holds a result at its height, which differs a little between tall and wide windows.</summary>
public sealed class ResultsTextOrientationTweaks : OrientationTweaks
{
    public float portraitMinMaxAnchorsY = 0.6155f;
    public float landscapeMinMaxAnchorsY = 0.5875f;

    protected override void OrientationChanged()
    {
        var place = Object.Place();
        place.AnchorMin = place.AnchorMax = new Vector2(0.5f, IsLandscape ? landscapeMinMaxAnchorsY : portraitMinMaxAnchorsY);
    }
}
