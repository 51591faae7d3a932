namespace Spares.Characters.Dressing;

public static class PersonPictures
{
    /// <summary>Puts a picture that the player has made on one of the places of <see cref="TestSkeletalAttach"/>.</summary>
    public static void ChangeElement(this Person person, int place, Picture picture) =>
        (person.Node.Get<TestSkeletalAttach>() ?? person.Node.Add<TestSkeletalAttach>()).ChangePathByIndex(place, picture);
}
