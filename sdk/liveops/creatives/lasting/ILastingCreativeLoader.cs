namespace KestRune.LiveOps;

/// <summary>Where the game gets the lasting creatives.</summary>
public interface ILastingCreativeLoader
{
    /// <summary>The server has sent a list; a load will bring it.</summary>
    event EventHandler? LastingCreativeModelsAvailable;

    /// <summary>New creatives for the server's last list, of this run or an earlier one, without those that could not be fetched.</summary>
    Task<List<LastingCreative>> LoadLastingCreatives();
}
