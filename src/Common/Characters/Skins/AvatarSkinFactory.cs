namespace Common.Characters.Skins;

public static class AvatarSkinFactory
{
    /// <param name="skinLoadedByResources">
    /// Where clothes that are stored apart come from: the game's own files, or else a pack of content.
    /// </param>
    public static ISkinSetter Create(Skeleton doll, bool skinLoadedByResources = true) =>
        new SkinSetter(doll, skinLoadedByResources ? new ResourcesSkinDataProvider() : new AddressablesSkinDataProvider());
}
