namespace Game.MiniGames.Garden.RockGarden.Decor;

/// <summary>Shows one of several pictures, each of which stands on a node of its own.</summary>
sealed class ObjectBySpriteSelector(IReadOnlyList<Sprite> spriteRenderers) : Component
{
    Node? lastSelected;

    /// <summary>The number of the shown picture; -1 if there is none yet.</summary>
    public int Selected => lastSelected == null ? -1 : spriteRenderers.TakeWhile(one => one.Node != lastSelected).Count();

    /// <summary>Shows one of the pictures. Returns false if it was shown already.</summary>
    public bool SelectObjectBySprite(Picture sprite)
    {
        var found = spriteRenderers.First(one => one.Picture!.Name == sprite.Name).Node;
        if (found == lastSelected) return false;
        if (lastSelected != null) lastSelected.Active = false;
        ChangeSpriteObject(found);
        return true;
    }

    /// <summary>Shows a picture without hiding the one before.</summary>
    public void ChangeSpriteObject(Node next)
    {
        lastSelected = next;
        next.Active = true;
    }
}
