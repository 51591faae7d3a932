namespace Game.MiniGames.Kitchen.Popcorn.Bucket;

/// <summary>A thing on stage that the child has chosen.</summary>
abstract class PopCornCustomizeItem : Component
{
    bool isBuilt;

    public abstract PopCornCustomItemData Data { get; }

    /// <summary>Adds the thing's pictures.</summary>
    protected virtual void Build() { }

    protected sealed override void OnPlaced()
    {
        if (isBuilt) return;
        isBuilt = true;
        Build();
    }

    /// <summary>Called when the thing is chosen.</summary>
    public virtual void Change() { }
}
