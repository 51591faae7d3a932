namespace Yard.Dolls;

/// <summary>Gives diamonds at each tap, to see them fly.</summary>
public sealed class RosterGift : Component, IPointerClick
{
    const int Diamonds = 25;

    public void OnPointerClick(PointerEvent e)
    {
        Node.PunchScale(0.8f, 0.4f, 4);
        ResourceSystem.GetResource(ResourceType.Diamonds).Count += Diamonds;
        ResourceViewInteractive.Accrue(Diamonds, ResourceType.Diamonds, Node.WorldPosition);
    }
}
