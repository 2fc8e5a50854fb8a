/*
 * Connects a receiver to a processor as soon as it is constructed. A model is processed only when
 * its sender is the very receiver given here; other senders are ignored.
 */
namespace KestRune.LiveOps;

/// <summary>Sends the models of one source to one processor.</summary>
public sealed class CreativeModelReceivedProcessorMediator : IMediator<CreativeModel>
{
    readonly ICreativeReceiver creativeReceiver;
    readonly CreativeProcessor creativeProcessor;

    public CreativeModelReceivedProcessorMediator(ICreativeReceiver creativeReceiver, CreativeProcessor creativeProcessor)
    {
        this.creativeReceiver = creativeReceiver;
        this.creativeProcessor = creativeProcessor;
        // Comes last, so both fields are set before the receiver can call Notify.
        creativeReceiver.SetCreativeModelReceivedMediator(this);
    }

    public void Notify(object sender, CreativeModel value)
    {
        if (sender == creativeReceiver) creativeProcessor.ProcessCreativeModel(value);
    }
}
