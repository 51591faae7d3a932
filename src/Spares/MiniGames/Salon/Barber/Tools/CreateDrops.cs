namespace Spares.MiniGames.Salon.Barber.Tools;

/// <summary>A tool for building scenes: puts copies of a thing on all places below its node, and removes them again.</summary>
/// <param name="obj">Makes one copy on the given place.</param>
sealed class CreateDrops(Action<Node> obj) : Component
{
    public void BuildObject()
    {
        foreach (var place in Below(Node).ToArray()) obj(place);
    }

    /// <summary>Clears the places right below the node.</summary>
    public void DestroyObject()
    {
        foreach (var place in Node.Children.Where(place => place.Children.Count > 0).ToArray()) place.Children[0].Destroy();
    }

    static IEnumerable<Node> Below(Node node) => node.Children.SelectMany(child => Below(child).Prepend(child));
}
