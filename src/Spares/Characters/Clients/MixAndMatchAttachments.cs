namespace Spares.Characters.Clients;

/// <summary>The doll begins in the skeleton's own look, whatever was put on it before.</summary>
public sealed class MixAndMatchAttachments : Component
{
    protected override void OnStart() => Combine();

    public void Combine()
    {
        var doll = Node.Require<Skeleton>();
        doll.Wear(doll.Data.DefaultSkin);
        doll.ClearSlots();
    }
}
