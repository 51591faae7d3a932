namespace Common.Infrastructure;

/// <summary>Holds one piece of content that is loaded when it is wanted, and shown by whoever wants it.</summary>
public abstract class AssetReferenceLoader : Component
{
    /// <summary>Builds the content on its empty node.</summary>
    public required Action<Node> Asset { get; init; }

    /// <summary>None before it was loaded, after it was unloaded, and when loading failed.</summary>
    public Node? LoadedAsset { get; private set; }

    public abstract bool IsCanLoad { get; }

    /// <summary>Ends when its pictures are there, or when they can't be had.</summary>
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
