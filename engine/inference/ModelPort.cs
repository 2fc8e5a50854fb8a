namespace Engine;

/// <summary>An input or output of a model. In its shape -1 is a dimension of any length.</summary>
public sealed record ModelPort(string Name, int Index, TensorType DataType, IReadOnlyList<int> Shape);
