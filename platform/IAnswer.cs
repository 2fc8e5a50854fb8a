namespace Platform;

/// <summary>An <see cref="Answer{T}"/> as the help lists it.</summary>
public interface IAnswer
{
    /// <summary>The launch argument that chooses it, such as "--locale".</summary>
    string Argument { get; }

    /// <summary>What follows the argument, such as "NUMBER".</summary>
    string Form { get; }

    string Meaning { get; }
}
