namespace Engine;

/// <summary>Writes a term's text on the label or button of its object, and again when the language changes.</summary>
public sealed class Translated(string term) : Component
{
    string term = term;

    /// <summary>While it is empty, the words stay as they are.</summary>
    public string Term
    {
        get => term;
        set
        {
            term = value;
            Show();
        }
    }

    protected override void OnCreated()
    {
        Game.Translations.Changed += Show;
        Show();
    }

    protected override void OnDestroyed() => Game.Translations.Changed -= Show;

    void Show()
    {
        if (term != "" && Get<IShowsText>() is { } shown) shown.Text = Game.Translations.Get(term);
    }
}
