namespace Engine;

/// <summary>What the elements of a model's input or output are. Integers of 32 and of 64 bits count as the same.</summary>
public enum TensorType
{
    Other,
    Float,
    Int,
}
