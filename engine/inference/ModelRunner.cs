/*
 * Keeps input arrays by name and feeds them to the model's session. An input stays set for later
 * runs until SetInput replaces it. Run and RunInBackground both pass a snapshot of the inputs to
 * Compute, which copies the results into plain arrays. Outputs is replaced only when that
 * succeeds, so a failed run leaves the earlier results.
 */
using Microsoft.ML.OnnxRuntime;
using Microsoft.ML.OnnxRuntime.Tensors;

namespace Engine;

/// <summary>Runs one model again and again: set its inputs, run it, read its outputs.</summary>
public sealed class ModelRunner(TrainedModel model)
{
    readonly Dictionary<string, (Array Values, long[] Shape)> inputs = [];

    /// <summary>The outputs of the latest run, in the model's order: each a float[], an int[], or null for any other type.</summary>
    public IReadOnlyList<Array?> Outputs { get; private set; } = [];

    public void SetInput(string name, float[] values, long[] shape) => inputs[name] = (values, shape);

    public void SetInput(string name, int[] values, long[] shape)
    {
        // Integers of 64 bits must be widened first, as the tensor's type has to match the
        // model's. An unknown name throws here.
        var isWide = model.Session.InputMetadata[name].ElementDataType == TensorElementType.Int64;
        inputs[name] = (isWide ? Array.ConvertAll(values, static value => (long)value) : values, shape);
    }

    public void Run() => Outputs = Compute([.. inputs]);

    /// <summary>The same on another thread, with the inputs as they are now.</summary>
    public async Task RunInBackground()
    {
        // Copies the entries but not the arrays, so a later SetInput does not affect this run,
        // while writing into a float array already given would.
        KeyValuePair<string, (Array, long[])>[] given = [.. inputs];
        Outputs = await RunningGame.Current.Background.Run(() => Compute(given));
    }

    static OrtValue Tensor(Array values, long[] shape) => values switch
    {
        float[] floats => OrtValue.CreateTensorValueFromMemory(floats, shape),
        long[] wide => OrtValue.CreateTensorValueFromMemory(wide, shape),
        _ => OrtValue.CreateTensorValueFromMemory((int[])values, shape),
    };

    /// <summary>
    /// Wide integers are clamped: 5,000,000,000 becomes 2,147,483,647.
    /// </summary>
    static Array? Copy(OrtValue output) => !output.IsTensor ? null : output.GetTensorTypeAndShape().ElementDataType switch
    {
        TensorElementType.Float => output.GetTensorDataAsSpan<float>().ToArray(),
        TensorElementType.Int32 => output.GetTensorDataAsSpan<int>().ToArray(),
        TensorElementType.Int64 => Array.ConvertAll(output.GetTensorDataAsSpan<long>().ToArray(), int.CreateSaturating),
        _ => null,
    };

    Array?[] Compute(KeyValuePair<string, (Array Values, long[] Shape)>[] given)
    {
        var tensors = new Dictionary<string, OrtValue>();
        try
        {
            foreach (var (name, (values, shape)) in given) tensors[name] = Tensor(values, shape);
            using var options = new RunOptions { LogSeverityLevel = OrtLoggingLevel.ORT_LOGGING_LEVEL_FATAL };
            // The results are native memory released on return, hence the copies.
            using var results = model.Session.Run(options, tensors, model.Session.OutputNames);
            return [.. results.Select(Copy)];
        }
        finally
        {
            // Also releases the tensors made before a later one failed.
            foreach (var tensor in tensors.Values) tensor.Dispose();
        }
    }
}
