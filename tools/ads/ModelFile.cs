/*
 * Builds a small ONNX model in memory. Input, Output, Weights and Step each add one part to the
 * same graph and return this object, so calls can be chained, and ToBytes serializes what has been
 * added so far. Parts refer to each other by name only.
 */
using Google.Protobuf;
using Onnx;
using static Onnx.TensorProto.Types;

/// <summary>Puts an ONNX file together from named inputs, weights and steps.</summary>
/// <remarks>Types are named as in a bundle's manifest: "float", "int32", "int64".</remarks>
public sealed class ModelFile
{
    readonly GraphProto graph = new() { Name = "sample" };

    public ModelFile Input(string name, string type, params long[] shape) => Add(graph.Input, Port(name, type, shape));

    public ModelFile Output(string name, string type, params long[] shape) => Add(graph.Output, Port(name, type, shape));

    public ModelFile Weights(string name, float[] values, params long[] shape) =>
        Add(graph.Initializer, new TensorProto { Name = name, DataType = (int)DataType.Float, Dims = { shape }, FloatData = { values } });

    /// <summary>
    /// ONNX wants steps in order: each name in "from" must be an input, a weight or the result of
    /// an earlier step.
    /// </summary>
    public ModelFile Step(string operation, string result, params string[] from) =>
        Add(graph.Node, new NodeProto { OpType = operation, Input = { from }, Output = { result } });

    /// <summary>
    /// The operator set version decides which operations exist and how they behave, so a step that
    /// needs a newer one needs a higher number here.
    /// </summary>
    public byte[] ToBytes() =>
        new ModelProto { IrVersion = 8, OpsetImport = { new OperatorSetIdProto { Version = 17 } }, Graph = graph }.ToByteArray();

    static ValueInfoProto Port(string name, string type, long[] shape)
    {
        var lengths = new TensorShapeProto { Dim = { shape.Select(length => new TensorShapeProto.Types.Dimension { DimValue = length }) } };
        // "int64" finds Int64 because case is ignored; a name that ONNX doesn't have throws.
        var elements = (int)Enum.Parse<DataType>(type, ignoreCase: true);
        return new() { Name = name, Type = new() { TensorType = new() { ElemType = elements, Shape = lengths } } };
    }

    ModelFile Add<T>(ICollection<T> parts, T part)
    {
        parts.Add(part);
        return this;
    }
}
