namespace Engine.Nodes;

public static class ScenePart
{
    /// <summary>
    /// Adds a part to a live scene without a pause in the game: the part is built at once, but comes to life only when worker threads have
    /// made its pictures. It can be destroyed meanwhile.
    /// </summary>
    /// <returns>The part, live.</returns>
    public static async Task<Node> AddPart(this Node parent, string name, Action<Node> build)
    {
        var part = parent.Add(new Node(name) { Active = false });
        var pictures = PictureShelf.Note(() => build(part));
        if (!pictures.TrueForAll(picture => picture.IsReady)) await Delay.Until(() => pictures.TrueForAll(picture => picture.IsReady));
        if (part.IsAlive) part.Active = true;
        return part;
    }
}
