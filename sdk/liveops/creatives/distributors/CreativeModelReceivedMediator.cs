namespace KestRune.LiveOps;

/// <summary>Sends offers to their processor, and a piggy bank's creatives to theirs.</summary>
public sealed class CreativeModelReceivedMediator : IMediator<CreativeModel>
{
    readonly ICreativeReceiver creativesRequestHandler;
    readonly ICreativeReceiver piggyBankCreativesRequestHandler;
    readonly CreativeProcessor creativeProcessor;
    readonly CreativeProcessor piggyBankCreativeProcessor;

    public CreativeModelReceivedMediator(
        ICreativeReceiver creativesRequestHandler,
        ICreativeReceiver piggyBankCreativesRequestHandler,
        CreativeProcessor creativeProcessor,
        CreativeProcessor piggyBankCreativeProcessor)
    {
        this.creativesRequestHandler = creativesRequestHandler;
        this.piggyBankCreativesRequestHandler = piggyBankCreativesRequestHandler;
        this.creativeProcessor = creativeProcessor;
        this.piggyBankCreativeProcessor = piggyBankCreativeProcessor;
        creativesRequestHandler.SetCreativeModelReceivedMediator(this);
        piggyBankCreativesRequestHandler.SetCreativeModelReceivedMediator(this);
    }

    /// <summary>Raised for an offer before anything is fetched for it, so that its prices can be asked from the store.</summary>
    public event EventHandler<CreativeModel>? CreativeModelReceived;

    public void Notify(object sender, CreativeModel value)
    {
        if (sender == creativesRequestHandler)
        {
            CreativeModelReceived?.Invoke(this, value);
            creativeProcessor.ProcessCreativeModel(value);
        }
        else if (sender == piggyBankCreativesRequestHandler)
        {
            piggyBankCreativeProcessor.ProcessCreativeModel(value);
        }
    }
}
