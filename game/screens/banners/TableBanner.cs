/*
 * Keeps a banner's table, animation and text in step. Show stores the table and has the subclass
 * write the label through SetupLabels, which runs again when the translations change, until Hide
 * clears the table.
 */
using Engine;

namespace Blackjack;

/// <summary>A line over the table that names another place to play.</summary>
public abstract class TableBanner : Component
{
    static readonly int Open = AnimatorId.Of("Open");
    static readonly int Close = AnimatorId.Of("Close");

    public required IShowsText label;
    public required Animator anim;

    public event Action? Clicked;

    /// <summary>Raised each time the banner is enabled.</summary>
    public new event Action? Enabled;

    /// <summary>Null while it is hidden.</summary>
    public TableConfig? TableConfig { get; private set; }

    public long DcReward { get; private set; }

    public bool IsActivated => TableConfig != null;

    public void Show(TableConfig config, long dcReward)
    {
        // The opposite trigger is reset, or a Close still pending could shut the banner again.
        anim.SetTrigger(Open);
        anim.ResetTrigger(Close);
        TableConfig = config;
        DcReward = dcReward;
        // Comes last, because it does nothing without a table and SetupLabels may read DcReward.
        OnLocalize();
    }

    public void Hide()
    {
        if (!IsActivated) return;
        anim.ResetTrigger(Open);
        anim.SetTrigger(Close);
        TableConfig = null;
    }

    public void OnClick() => Clicked?.Invoke();

    protected abstract void SetupLabels(TableConfig table);

    protected override void OnCreated() => Game.Translations.Changed += OnLocalize;

    protected override void OnEnabled() => Enabled?.Invoke();

    /// <summary>
    /// Without this the translations would go on calling a destroyed banner.
    /// </summary>
    protected override void OnDestroyed() => Game.Translations.Changed -= OnLocalize;

    void OnLocalize()
    {
        if (TableConfig != null) SetupLabels(TableConfig);
    }
}
