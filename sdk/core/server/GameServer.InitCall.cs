using Engine;
using KestRune.Network;

namespace KestRune.GameServer;

/// <summary>The init call: when it runs, and what comes of it.</summary>
public partial class GameServer
{
    const int InitCallCooldownInSeconds = 120;
    const int MostRefusals = 3;
    const string InstallInitEndpoint = "/install_init";
    const string InitEndpoint = "/init";

    Completion<InitCallResponse> initCallTCS = new();
    CancellationTokenSource? initCallCooldownCts;
    TimeSpan initCallCompletedTime;

    /// <summary>Completed when a new init call is wanted. Awaiting it costs an idle game nothing, unlike polling.</summary>
    Completion shouldReinit = new();

    /// <summary>Raised for each init call that succeeds. <see cref="RegisterInitCallHandler"/> also brings the last one.</summary>
    public event Action<InitCallResponse>? InitCallCompleted;

    /// <summary>Raised with the server's code when an init call is given up.</summary>
    public event Action<long>? InitCallFailed;

    /// <summary>What the last successful init call brought. It holds until the next one is answered.</summary>
    public InitCallResponse? LastInitResponse { get; private set; }

    /// <summary>Ends when the current init call has succeeded.</summary>
    public Task<InitCallResponse> InitCallTask => initCallTCS.Task;

    public void Init()
    {
        Config ??= GameServerConfig.LoadDefault();
        if (Config == null || !Config.Validate()) return;

        SDKCore.LifecycleHelper.OnApplicationPauseEvent += (paused, _) => Reinit(isBack: !paused);
        SDKCore.LifecycleHelper.OnApplicationFocusEvent += Reinit;
        IDFAHelper.ForceRefreshed += ForceReinit;
        HttpClient ??= new EngineHttpClient { BaseUri = new Uri(Config.ServerUrl!) };
        InitCallLoop().Forget();
    }

    /// <summary>Hands every response to the handler, beginning with the last one if there is one already, also while a new call runs.</summary>
    public void RegisterInitCallHandler(Action<InitCallResponse> handler)
    {
        InitCallCompleted += handler;
        if (LastInitResponse != null) handler.SafeInvoke(LastInitResponse);
    }

    /// <summary>Starts a new init call by the next frame, or after the one that is running.</summary>
    public void ForceReinit() => shouldReinit.Complete();

    /// <summary>Ends the wait between two attempts, if there is one.</summary>
    public void ForceRetryInit() => initCallCooldownCts?.Cancel();

    /// <summary>Goes on until the server has accepted the game or refused it for good.</summary>
    protected virtual async Task InitCall()
    {
        var serverRefusedCount = 0;
        for (var retryCount = 1; ; retryCount++)
        {
            try
            {
                var endpoint = Token() == "" ? InstallInitEndpoint : InitEndpoint;
                var response = await SendInitCall(endpoint, retryCount);

                // Without a token the server would refuse every later call.
                if (response.IsSuccessful && Token() != "")
                {
                    ProcessSuccessfullInitResponse(response.Data);
                    return;
                }

                if (response.HttpStatusCode == 422 && IsFinal(endpoint, response.ErrorData ?? new(), ++serverRefusedCount)) return;
            }
            catch (Exception error)
            {
                // The next attempt may fare better. Without one nothing that needs the server would work again.
                RunningGame.Current.Journal.Exception(error);
            }

            await WaitForRetry(retryCount);
        }
    }

    async Task InitCallLoop()
    {
        await InitCall();
        while (true)
        {
            await shouldReinit.Task;

            // Calls that wait for an init call which was given up wait for the next one.
            if (initCallTCS.IsCompleted) initCallTCS = new Completion<InitCallResponse>();
            await InitCall();
        }
    }

    async Task<ResponseMessage<InitCallResponse, GameServerErrorResponse>> SendInitCall(string endpoint, int retryCount)
    {
        var firstInit = endpoint == InstallInitEndpoint;
        var request = await PrepareInitCallRequest(endpoint);
        shouldReinit = new Completion();
        var startTime = StartupTime.GetTimeFromStartup();
        var response = await HttpClient!.SendAsync<BaseInitCallRequest, InitCallResponse, GameServerErrorResponse>(
            PathOf(endpoint), HttpMethod.Post, request);
        LogInitCall(firstInit ? "Install_Init_Call_Completed" : "Init_Call_Completed", response, retryCount, startTime);
        if (response.IsSuccessful && firstInit) Settings.SetText(TokenPrefsKey, response.Data.Token ?? "");
        return response;
    }

    void ProcessSuccessfullInitResponse(InitCallResponse response)
    {
        initCallCompletedTime = RunningGame.Current.Clock.SinceStart;
        ShowForceUpdatePopup = false;
        SDKCore.RemoteConfig.NewValuesFetched(response.Settings);
        LastInitResponse = response;
        InitCallCompleted?.SafeInvoke(response);
        initCallTCS.Complete(response);
    }

    bool IsFinal(string endpoint, GameServerErrorResponse refusal, int serverRefusedCount)
    {
        var journal = RunningGame.Current.Journal;
        if (serverRefusedCount == MostRefusals)
        {
            journal.Error("[RORIDU][GameServer] /api/init failed for more than three times. No more retries");
            InitCallFailed?.SafeInvoke(refusal.ErrorCode);
            return true;
        }

        journal.Error($"[RORIDU][GameServer] /api{endpoint} failed. Code {refusal.ErrorCode} \"{refusal.Message}\"");
        if (refusal.ErrorCode is ErrorCodes.TokenIsEmpty or ErrorCodes.InvalidToken) InvalidateToken();
        if (refusal.ErrorCode is not (ErrorCodes.UpdateRequired or ErrorCodes.UserBanned)) return false;

        if (refusal.ErrorCode == ErrorCodes.UpdateRequired) ShowForceUpdatePopup = true;
        InitCallFailed?.SafeInvoke(refusal.ErrorCode);
        return true;
    }

    async Task WaitForRetry(int retryCount)
    {
        using var cooldown = initCallCooldownCts = new CancellationTokenSource();
        await SDKCore.RetryCooldown(retryCount * 10, InitCallCooldownInSeconds, cooldown);
        initCallCooldownCts = null;
    }

    // A return after a while starts a new init call, as settings may have changed. Not while one runs, or after a refusal.
    void Reinit(bool isBack)
    {
        var age = RunningGame.Current.Clock.SinceStart - initCallCompletedTime;
        if (isBack && InitCallTask.IsCompleted && age.TotalSeconds > InitCallCooldownInSeconds) ForceReinit();
    }
}
