namespace KestRune.LiveOps;

/// <summary>Carries a value from its receiver to those who need it, so that neither knows the other.</summary>
public interface IMediator<in T>
{
    void Notify(object sender, T value);
}
