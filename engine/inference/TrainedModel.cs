using Microsoft.ML.OnnxRuntime;
using Microsoft.ML.OnnxRuntime.Tensors;

namespace Engine;

/// <summary>A model from an ONNX file, ready to be run on the processor.</summary>
public sealed class TrainedModel
{
    TrainedModel(InferenceSession session)
    {
        Session = session;
        Inputs = Ports(session.InputNames, session.InputMetadata);
        Outputs = Ports(session.OutputNames, session.OutputMetadata);
    }

    public IReadOnlyList<ModelPort> Inputs { get; }

    public IReadOnlyList<ModelPort> Outputs { get; }

    internal InferenceSession Session { get; }

    /// <summary>Throws when the file is no model. The first load takes several frames' time, so call it on another thread.</summary>
    public static TrainedModel Load(string path) => new(InferenceLibrary.Open(path));

    static ModelPort[] Ports(IReadOnlyList<string> names, IReadOnlyDictionary<string, NodeMetadata> facts) =>
    [
        .. names.Select((name, index) => facts[name] is { IsTensor: true } tensor
            ? new ModelPort(name, index, TypeOf(tensor.ElementDataType), tensor.Dimensions)
            : new ModelPort(name, index, TensorType.Other, [])),
    ];

    static TensorType TypeOf(TensorElementType type) => type switch
    {
        TensorElementType.Float => TensorType.Float,
        TensorElementType.Int32 or TensorElementType.Int64 => TensorType.Int,
        _ => TensorType.Other,
    };
}
