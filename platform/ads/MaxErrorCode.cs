namespace Platform;

/// <summary>Why the mediation has no ad, or does not show one.</summary>
public enum MaxErrorCode
{
    CannotShow = 1,
    NoFill = 204,
}
