namespace Engine;

/// <summary>A packaged record that wants a call before it is written and after it is read.</summary>
public interface IAssetCallbacks
{
    void OnBeforeSerialize();

    void OnAfterDeserialize();
}
