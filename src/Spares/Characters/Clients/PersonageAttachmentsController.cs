namespace Spares.Characters.Clients;

/// <summary>Puts single things on a doll of a mini-game, such as the hair that is being washed, and takes them off.</summary>
public sealed class PersonageAttachmentsController : Component
{
    Skeleton Doll => Node.Require<Skeleton>();

    /// <param name="index">The index among all things of that kind; one that doesn't exist changes nothing.</param>
    public void SetAttachmentOn(TypeSetOnPersItems itemType, int index)
    {
        if (itemType.Part is { } part && SkinNames.InOrder(Doll.Data, part) is var names && index >= 0 && index < names.Count)
            Doll.Wear(part, names[index]);
    }

    public void SetAttachmentOff(TypeSetOnPersItems itemType)
    {
        if (itemType.Part is { } part) Doll.Wear(part, "");
    }
}
