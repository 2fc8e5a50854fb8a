/*
 * Builds small ONNX models that keep one number in different places, and checks that a model is
 * refused when that number is to be read from another file. Graph puts the number in its place,
 * Load completes the model, writes it to a temporary file and loads it. Each place is first tried
 * with the number inline, which proves that the model itself is valid and that the later refusal
 * is due to the outside reference.
 */
using Google.Protobuf;
using Microsoft.ML.OnnxRuntime;
using Onnx;
using Xunit;
using static Onnx.AttributeProto.Types;
using static Onnx.TensorProto.Types;

namespace Engine.Tests;

public sealed class TrainedModelTests : IDisposable
{
    readonly string file = Path.GetTempFileName();

    public void Dispose() => File.Delete(file);

    [Theory]
    [InlineData("weight")]
    [InlineData("constant")]
    [InlineData("attribute")]
    [InlineData("sparse weight")]
    [InlineData("sparse constant")]
    [InlineData("branch constant")]
    [InlineData("function attribute")]
    public void A_model_that_takes_a_number_from_another_file_is_not_loaded(string place)
    {
        // Callers give only the data. Load adds name, type and shape, so the inline and the
        // outside number differ in nothing else.
        var runner = new ModelRunner(Load(place, new() { FloatData = { 7 } }));
        runner.Run();
        Assert.Equal([7], (float[])runner.Outputs[0]!);

        // The test's own assembly serves as the other file, since it surely exists. It is named in
        // three ways: relative to the current folder, relative to a path below the model file, and
        // in full.
        var other = typeof(TrainedModelTests).Assembly.Location;
        Assert.All([Path.GetRelativePath(".", other), Path.GetRelativePath(Path.Combine(file, "none"), other), other], location =>
        {
            // Four bytes are one float, the size of the number.
            StringStringEntryProto[] where = [new() { Key = "location", Value = location }, new() { Key = "length", Value = "4" }];
            Assert.Throws<OnnxRuntimeException>(() => Load(place, new() { DataLocation = DataLocation.External, ExternalData = { where } }));
        });
    }

    /// <summary>Its one output is the number, which stands in that place.</summary>
    static GraphProto Graph(string place, TensorProto number)
    {
        var sparse = new SparseTensorProto { Dims = { 1 }, Values = number, Indices = Whole(0) };
        var sparseValue = new AttributeProto { Name = "sparse_value", Type = AttributeType.SparseTensor, SparseTensor = sparse };
        // The sparse number is passed through Abs, which leaves 7 as it is and gives the graph a
        // dense output.
        var dense = new NodeProto { OpType = "Abs", Input = { "number" }, Output = { "dense" } };
        var yes = new TensorProto { Name = "yes", DataType = (int)DataType.Bool, Int32Data = { 1 } };
        // The place is split into words. The first chooses the arm, and for a branch the second
        // names the place inside it, so branch constant builds a constant graph within an If. A
        // function falls to the last arm, which only calls Own.
        GraphProto graph = place.Split(' ') switch
        {
            ["weight"] => new() { Initializer = { number } },
            ["constant"] => new() { Node = { Node("Constant", [], Value(number)) } },
            ["attribute"] => new() { Node = { Node("Constant", [], Value(Whole(1)), "size"), Node("ConstantOfShape", ["size"], Value(number)) } },
            ["sparse", "weight"] => new() { SparseInitializer = { sparse }, Node = { dense } },
            ["sparse", _] => new() { Node = { Node("Constant", [], sparseValue), dense } },
            ["branch", var inner] => new() { Initializer = { yes }, Node = { Branch(Graph(inner, number)) } },
            _ => new() { Node = { new NodeProto { OpType = "Own", Domain = "own", Output = { "number" } } } },
        };
        graph.Name = place;
        // The output is that of the last node. The plain weight has no node, so there the number
        // itself is the output.
        var result = graph.Node.LastOrDefault()?.Output[0] ?? "number";
        graph.Output.Add(new ValueInfoProto { Name = result, Type = new() { TensorType = new() { ElemType = (int)DataType.Float } } });
        return graph;
    }

    static TensorProto Whole(long value) => new() { DataType = (int)DataType.Int64, Dims = { 1 }, Int64Data = { value } };

    static AttributeProto Value(TensorProto tensor) => new() { Name = "value", Type = AttributeType.Tensor, T = tensor };

    static NodeProto Node(string operation, string[] from, AttributeProto attribute, string result = "number") =>
        new() { OpType = operation, Input = { from }, Output = { result }, Attribute = { attribute } };

    static NodeProto Branch(GraphProto either)
    {
        var then = new AttributeProto { Name = "then_branch", Type = AttributeType.Graph, G = either };
        // If needs both branches. The copy constructor keeps then_branch, the initializer adds to
        // it, and the same graph serves twice, so the output does not depend on the condition.
        return new(Node("If", ["yes"], then, "chosen")) { Attribute = { new AttributeProto(then) { Name = "else_branch" } } };
    }

    TrainedModel Load(string place, TensorProto content)
    {
        // Works on a copy, so the caller's tensor is left alone.
        var number = new TensorProto(content) { Name = "number", DataType = (int)DataType.Float, Dims = { 1 } };
        OperatorSetIdProto[] sets = [new() { Version = 17 }, new() { Domain = "own", Version = 1 }];
        var model = new ModelProto { IrVersion = 8, OpsetImport = { sets }, Graph = Graph(place, number) };
        if (place.Split(' ') is ["function", var inner])
        {
            // The body of the function is taken from the graph for the inner place, whose last
            // node must name its output number, as the function does.
            var steps = Graph(inner, number).Node;
            model.Functions.Add(new FunctionProto { Name = "Own", Domain = "own", OpsetImport = { sets }, Node = { steps }, Output = { "number" } });
        }

        File.WriteAllBytes(file, model.ToByteArray());
        return TrainedModel.Load(file);
    }
}
