namespace Spares.Characters.Clients;

/// <summary>Gives the doll the skeleton's default look at the start, whatever was put on it before.</summary>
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
