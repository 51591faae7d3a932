namespace Common.Characters.Skins;

public static class AvatarSkinFactory
{
    /// <param name="skinLoadedByResources">False: the doll can wear what came with a pack of content.</param>
    public static ISkinSetter Create(Skeleton doll, bool skinLoadedByResources = true) =>
        new SkinSetter(doll, skinLoadedByResources ? new ResourcesSkinDataProvider() : new AddressablesSkinDataProvider());
}
