namespace Engine;

/// <summary>Something whose words can be read and changed, such as a label or a button.</summary>
public interface IShowsText
{
    string Text { get; set; }
}
