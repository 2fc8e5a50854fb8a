namespace Engine;

/// <summary>
/// How long things move, in seconds. Arriving slows down, leaving speeds up and is shorter, travelling does both.
/// </summary>
public sealed partial class Style
{
    public float BackdropComes { get; set; } = 0.25f;

    public float PopupFadesIn { get; set; } = 0.16f;

    public float PopupGrows { get; set; } = 0.24f;

    public float PopupGoes { get; set; } = 0.14f;

    /// <summary>A popup grows from this fraction of its size.</summary>
    public float PopupComesFrom { get; set; } = 0.96f;

    public float PopupGoesTo { get; set; } = 0.98f;

    public float PageComes { get; set; } = 0.22f;

    public float PageGoes { get; set; } = 0.12f;

    public float TileComes { get; set; } = 0.26f;

    /// <summary>The delay between one tile or pack appearing and the next.</summary>
    public float TileDelay { get; set; } = 0.05f;

    public float TileWay { get; set; } = 40;

    public float TilesGo { get; set; } = 0.16f;

    public float CarouselMoves { get; set; } = 0.35f;

    public float ToastComes { get; set; } = 0.32f;

    public float ToastStays { get; set; } = 2.2f;

    public float ToastGoes { get; set; } = 0.22f;

    public float TooltipComes { get; set; } = 0.14f;

    /// <summary>A control comes below the pointer or into use, or leaves it.</summary>
    public float StateFades { get; set; } = 0.12f;

    public float PressFades { get; set; } = 0.06f;

    public float ReleaseFades { get; set; } = 0.14f;

    public float SwitchMoves { get; set; } = 0.18f;

    /// <summary>One turn of the waiting ring.</summary>
    public float WaitingTurn { get; set; } = 1;
}
