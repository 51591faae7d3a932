namespace Spares.Characters.Dressing;

public static class PersonPictures
{
    /// <summary>
    /// Replaces one of the doll's pictures by one that the player has made. See <see cref="TestSkeletalAttach"/> for the places.
    /// </summary>
    public static void ChangeElement(this Person person, int place, Picture picture) =>
        (person.Node.Get<TestSkeletalAttach>() ?? person.Node.Add<TestSkeletalAttach>()).ChangePathByIndex(place, picture);
}
