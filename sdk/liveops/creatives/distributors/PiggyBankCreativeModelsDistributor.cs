/*
 * Compiles a piggy bank's model first, so that the mediator gets creatives of a compiled model.
 * The mediator must be set before Distribute, since without one the reports are skipped.
 */
namespace KestRune.LiveOps;

/// <summary>Reports a piggy bank's icon, and then its popup.</summary>
public sealed class PiggyBankCreativeModelsDistributor : ICreativeReceiver
{
    readonly LiveOpsPiggyBankModelCompiler piggyBankModelCompiler = new();
    IMediator<CreativeModel>? mediator;

    public void SetCreativeModelReceivedMediator(IMediator<CreativeModel> mediator) => this.mediator = mediator;

    public void Distribute(PiggyBankModel piggyBankModel)
    {
        piggyBankModelCompiler.CompilePiggyBankModel(piggyBankModel);
        foreach (var creative in piggyBankModel.Creatives) mediator?.Notify(this, creative);
    }
}
