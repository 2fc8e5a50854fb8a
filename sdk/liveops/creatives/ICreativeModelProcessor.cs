namespace KestRune.LiveOps;

/// <summary>Gives a model what it needs besides its bundle, and takes that back.</summary>
public interface ICreativeModelProcessor
{
    Task ProcessCreativeModelAsync(CreativeModel model);

    void ReleaseCreativeModel(CreativeModel model);
}
