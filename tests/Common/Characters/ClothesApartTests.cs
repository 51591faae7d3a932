using Tests.Engine;

namespace Tests.Common.Characters;

public class ClothesApartTests
{
    readonly HeadlessHost host = Stage.Start();

    /// <summary>A set of clothes with a dress, a hat and pictures of its own.</summary>
    sealed class Gala : ISkinProvider
    {
        public int Loaded { get; private set; }
        public Catalog Catalog { get; } = new(new CatalogData(7, ["outfit/gala"], "gala"));

        public SkinData GetSkin(int id)
        {
            Loaded++;
            return new(id, ["outfit/outfit_10", "hat/hat_2"], ["hat"], ["icons"]);
        }

        public void ReleaseSkin(int id) => Loaded--;
    }

    [Fact]
    public void What_lies_apart_is_worn_with_its_own_pictures_and_released_with_the_next_look()
    {
        var doll = host.Scene.Root.Add("Doll").Add(new Skeleton("doll", "front"));
        var gala = new Gala();
        var setter = new SkinSetter(doll, gala);
        void Wear(params string[] skins)
        {
            setter.ReleaseAllSkins();
            foreach (var skin in skins) setter.SetSkin(skin);
            setter.ApplySkin();
        }
        Wear("body/white", "outfit/gala");
        Assert.Equal(("outfit_10", "hat_2", 1), (doll.Worn("outfit"), doll.Worn("hat"), gala.Loaded));
        Wear("body/white", "outfit/outfit_4");
        Assert.Equal(("outfit_4", "", 0), (doll.Worn("outfit"), doll.Worn("hat"), gala.Loaded));
    }

    [Fact]
    public void Memory_of_clothes_that_nobody_wears_is_given_back_a_second_after_the_last_change()
    {
        host.Scene.Root.Add("Camera").Add(new Camera());
        var (ann, bea) = (host.Scene.Root.AddDoll(-1), host.Scene.Root.AddDoll(-1, new(2, 0)));
        var (dress, shared) = (Picture.Load("doll/parts/3_4/outfit/outfit_5.torso"), Picture.Load("doll/parts/3_4/outfit/outfit_6.torso"));
        foreach (var (doll, outfit) in ((DollsSkinController, string)[])[(ann, "outfit_5"), (ann, "outfit_6"), (bea, "outfit_6"),
            (ann, "outfit_7")])
        {
            doll.Equip($"outfit/{outfit}", ItemType.Dress);
            host.Run(0.7f).Picture().Dispose();
        }
        Assert.All((Picture[])[dress, shared], picture => Assert.False(picture.HasNothing));
        host.Run(0.5f);
        Assert.Equal((true, false), (dress.HasNothing, shared.HasNothing));
    }
}
