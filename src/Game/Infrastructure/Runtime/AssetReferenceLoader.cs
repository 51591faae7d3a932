namespace Game.Infrastructure;

/// <summary>Holds one piece of content that is loaded when it is wanted.</summary>
public abstract class AssetReferenceLoader : Component
{
    /// <summary>Makes the content's node.</summary>
    public required Func<Node> Asset { get; init; }

    /// <summary>None before it was loaded, after it was unloaded, and when loading failed.</summary>
    public Node? LoadedAsset { get; private set; }

    public abstract bool IsCanLoad { get; }

    public IEnumerator LoadAsset()
    {
        Utils.Try(() => LoadedAsset = Asset(), $"{this}");
        yield return null;
    }

    public void UnloadAsset() => LoadedAsset = null;
}

public sealed class LocalAssetReferenceLoader : AssetReferenceLoader
{
    public override bool IsCanLoad => true;
}
