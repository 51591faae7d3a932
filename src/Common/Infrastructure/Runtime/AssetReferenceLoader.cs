namespace Common.Infrastructure;

/// <summary>Holds one piece of content that is loaded on demand.</summary>
public abstract class AssetReferenceLoader : Component
{
    /// <summary>Builds the content on its empty node.</summary>
    public required Action<Node> Asset { get; init; }

    /// <summary>The content; null before it was loaded, after it was unloaded, and when loading failed.</summary>
    public Node? LoadedAsset { get; private set; }

    public abstract bool IsCanLoad { get; }

    /// <summary>Loads the content. The routine ends when its pictures are ready, or when loading has failed.</summary>
    public IEnumerator LoadAsset()
    {
        var isOver = false;
        Run(async () =>
        {
            try { LoadedAsset = await Node.AddPart("Content", Asset); }
            finally { isOver = true; }
        });
        while (!isOver) yield return null;
    }

    public void UnloadAsset()
    {
        LoadedAsset?.Destroy();
        LoadedAsset = null;
    }
}

public sealed class LocalAssetReferenceLoader : AssetReferenceLoader
{
    public override bool IsCanLoad => true;
}
