/*
 * Pairs a trained model with its manifest and refuses the pair unless their inputs agree. Load
 * reads the model in the background and then builds the instance, whose constructor logs both
 * sides, validates them and only then creates the worker. After that the order is to set
 * InputData, call FillInputs, run the Worker and read OutputsForAnalytics. A failure to read or
 * validate is logged and comes out of Load as null.
 */
using Engine;
using Kestrune.Logging;
using static Kestrune.Ads.ModelManifest;

namespace Kestrune.Ads;

/// <summary>A model with the manifest that fits it: it turns named features into the model's inputs.</summary>
public sealed partial class ModelInference
{
    internal const string Prefix = "[RORIDU][Ads][ML]";

    readonly TrainedModel model;
    readonly ModelManifest? manifest;
    readonly ILogger logger = Log.Logger;

    /// <summary>
    /// Logging comes before validation, so a pair that is refused still leaves its inputs in the
    /// verbose log. The worker comes last, so none is created for a refused pair.
    /// </summary>
    ModelInference(TrainedModel model, ModelManifest? manifest)
    {
        (this.model, this.manifest) = (model, manifest);
        LogModelInfo();
        Validate();
        Worker = new ModelRunner(model);
        logger.Verbose?.Log($"{Prefix} Worker created");
    }

    public ModelRunner Worker { get; }

    /// <summary>The features of the next run.</summary>
    public Dictionary<string, object?> InputData { get; set; } = [];

    /// <summary>Null when the file is no model, or not the one that the manifest describes. It is read on another thread.</summary>
    public static async Task<ModelInference?> Load(string modelFile, string manifestFile)
    {
        var game = RunningGame.Current;
        try
        {
            var model = await game.Background.Run(() => TrainedModel.Load(modelFile));
            // The manifest is read after the await, outside the background call. If it comes back
            // null, Validate throws and the catch below turns that into a null result.
            return new ModelInference(model, KestRune.JSON.DeserializeFromFile<ModelManifest?>(manifestFile, null));
        }
        catch (Exception error)
        {
            Log.Logger.Warning?.Log($"{Prefix} Exception during model load: {error.Message}");
            game.Journal.Exception(error);
            return null;
        }
    }

    /// <summary>The outputs of the latest run, by name: a single number as itself, several as an array.</summary>
    public Dictionary<string, object?> OutputsForAnalytics() => model.Outputs
        .Zip(Worker.Outputs, (port, values) => (port.Name, Values: values))
        .Where(output => output.Values != null)
        .ToDictionary(output => output.Name, output => output.Values!.Length == 1 ? output.Values.GetValue(0) : output.Values);

    /// <summary>
    /// Validate and FillInputs both use this mapping, so the type that was checked against the
    /// model is also the type that gets filled. A missing type throws like an unknown one.
    /// </summary>
    static TensorType TypeOf(string name, InputMetadata input) => input.Type switch
    {
        "float" or "float32" => TensorType.Float,
        "int" or "int32" or "int64" => TensorType.Int,
        _ => throw new InvalidDataException($"Unknown tensor \"{name}\" type \"{input.Type}\""),
    };

    ModelPort InputNamed(string name) => model.Inputs.FirstOrDefault(port => port.Name == name)
        ?? throw new InvalidDataException($"Model has no input \"{name}\" defined that is present in the manifest");

    /// <summary>
    /// Checks the names in both directions: first that the manifest has each of the model's inputs,
    /// then, through InputNamed, that the model has each of the manifest's. FillInputs relies on
    /// this and on the matching types and sizes.
    /// </summary>
    void Validate()
    {
        var inputs = manifest?.Inputs ?? throw new InvalidDataException("Manifest has no inputs defined");
        if (model.Inputs.FirstOrDefault(port => !inputs.ContainsKey(port.Name)) is { } unknown)
        {
            throw new InvalidDataException($"Manifest has no input \"{unknown.Name}\" defined that is present in the model");
        }

        foreach (var (name, input) in inputs)
        {
            var (port, type) = (InputNamed(name), TypeOf(name, input));
            if (port.DataType != type)
            {
                throw new InvalidDataException($"Tensor \"{name}\" type mismatch manifest expects \"{type}\" model has \"{port.DataType}\"");
            }

            // Only the last dimension is compared: a shape of [1, 12] needs 12 features. An empty
            // shape yields 0 and so fits only an empty feature list.
            var length = port.Shape.LastOrDefault();
            if (length != input.Features.Length)
            {
                throw new InvalidDataException(
                    $"Tensor \"{name}\" size mismatch manifest has {input.Features.Length} features, model shape last dim is {length}");
            }
        }
    }

    void LogModelInfo()
    {
        if (logger.Verbose is not { } log) return;
        log.Log($"{Prefix} Manifest input count {manifest?.Inputs?.Count}");
        // This runs before Validate, so the manifest or its inputs may still be null; an empty
        // collection stands in for them.
        foreach (var (name, input) in manifest?.Inputs ?? [])
        {
            log.Log($"{Prefix} Manifest input \"{name}\" dataType: {input.Type} size: {input.Features.Length}");
        }

        log.Log($"{Prefix} Model input count {model.Inputs.Count}");
        foreach (var (name, index, type, shape) in model.Inputs)
        {
            log.Log($"{Prefix} Model input {index} \"{name}\" index: {index} dataType: {type} shape: ({string.Join(", ", shape)})");
        }

        log.Log($"{Prefix} Model output count {model.Outputs.Count}");
        foreach (var (name, index, _, _) in model.Outputs) log.Log($"{Prefix} Model output {index} \"{name}\" index: {index}");
    }
}
