/*
 * Turns each model into a Creative: ProcessCreativeModel queues it, Process runs when its turn
 * comes, and Build prepares the model, downloads its file and wires up the creative, which then
 * goes into the container. When nothing comes of a model, it is released and the container is told
 * to give up on it. After delivery, the creative's Closed event does the releasing instead.
 */
using Engine;
using KestRune.LiveOps.CreativeContainers;

namespace KestRune.LiveOps;

/// <summary>Fetches what models need, one model at a time, and puts the finished creatives into a container.</summary>
public sealed class CreativeProcessor(
    ILiveOpsFileDownloader liveFileDownloader,
    ILiveOpsProcessDelegate liveOpsProcessDelegate,
    ILiveOpsLogger logger,
    ILayoutInteractivityFabric layoutInteractivityFabric,
    ICreativeContainer creativeContainer,
    ITime time,
    ICreativeModelProcessor? creativeModelProcessor,
    ICreativeInstantiateTemplateFactory instantiateTemplateFactory)
{
    readonly Queue<CreativeModel> creativeModelsQueue = [];
    readonly Turns turns = new();

    /// <summary>The model whose turn it is, and those that wait.</summary>
    public IReadOnlyCollection<CreativeModel> CreativeModelsQueue => creativeModelsQueue;

    public void ProcessCreativeModel(CreativeModel model)
    {
        creativeModelsQueue.Enqueue(model);
        turns.Take(() => Process(model)).Forget();
    }

    async Task<Creative?> Process(CreativeModel model)
    {
        Creative? creative = null;
        try
        {
            // The answer is still being distributed, and a later step of that changes the model.
            await RunningGame.Current.Clock.NextFrame();
            creative = await Build(model);
            if (creative != null) creativeContainer.EnqueueCreative(creative);
            return creative;
        }
        finally
        {
            // Dequeue removes the head without comparing it to this model, so turns must run in
            // the order in which the models were queued.
            creativeModelsQueue.Dequeue();
            // Still null when Build returned null or threw, so both ways of failing free the model
            // and stop the container waiting.
            if (creative == null)
            {
                creativeModelProcessor?.ReleaseCreativeModel(model);
                creativeContainer.GiveUpOn(model);
            }
        }
    }

    async Task<Creative?> Build(CreativeModel model)
    {
        if (creativeModelProcessor != null) await creativeModelProcessor.ProcessCreativeModelAsync(model);
        // A model with nothing to download ends here like one whose download failed.
        if (model.DownloadFileModel == null || await liveFileDownloader.DownloadFileAsync(model.DownloadFileModel) is not { } file)
        {
            logger.LogError($"[KRNLiveOps][Creative] Failed to download creative {model.InternalName}");
            return null;
        }

        var interactivity = layoutInteractivityFabric.CreateLayoutInteractivity(model);
        var creative = new Creative(model, file, liveOpsProcessDelegate, logger, interactivity, time, instantiateTemplateFactory);
        // Subscribed before the container sees the creative, because a container may close it at
        // once, as LastingCreativeContainer does with one that has no owner.
        creative.Closed += OnCreativeClosed;
        return creative;
    }

    void OnCreativeClosed(object? sender, EventArgs args)
    {
        var creative = (Creative)sender!;
        creative.Closed -= OnCreativeClosed;
        creativeModelProcessor?.ReleaseCreativeModel(creative.Model);
        creativeContainer.ReleaseCreative(creative);
    }
}
