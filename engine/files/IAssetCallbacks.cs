namespace Engine;

/// <summary>A packaged record that prepares itself around being written and read.</summary>
public interface IAssetCallbacks
{
    void OnBeforeSerialize();

    void OnAfterDeserialize();
}
