namespace KestRune.LiveOps;

/// <summary>Gets creative models from the server, and reports them to one mediator.</summary>
public interface ICreativeReceiver
{
    void SetCreativeModelReceivedMediator(IMediator<CreativeModel> mediator);
}
