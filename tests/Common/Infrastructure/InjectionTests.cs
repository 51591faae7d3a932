namespace Tests.Common.Infrastructure;

public sealed class InjectionTests
{
    interface IBell;
    abstract class Bell : IBell;
    class Gong : Bell;
    sealed class BigGong : Gong;

    sealed class Shop : Component
    {
        public IBell? Any, Holder;
        public Bell? Direct;
        public Gong? Exact;
        public MainGameController? Controller;
        public int Calls;

        [Quack]
        void Construct(IBell any, Bell direct, Gong exact, MainGameController controller)
        {
            (Any, Direct, Exact, Controller) = (any, direct, exact, controller);
            Calls++;
        }

        [Quack("HOLDER")]
        public void TakeHolder(IBell holder) => Holder = holder;
    }

    sealed class Bells(Action<DIContainer> install) : InstallerBase
    {
        public override void Install(DIContainer container) => install(container);
    }

    static Shop Open(Action<DIContainer> install)
    {
        var host = new HeadlessHost().Start("None");
        var node = new Node("Shop");
        var shop = new Shop();
        node.Add("Injection").Add(new AutoInjection(shop));
        node.Add(shop);
        node.Add(new SceneContext { Installers = [node.Add(new Bells(install))] });
        host.Scene.Root.Add(node);
        return shop;
    }

    [Fact]
    public void Each_parameter_gets_the_first_service_that_fits()
    {
        var (big, gong, holder) = (new BigGong(), new Gong(), new Gong());
        var shop = Open(container => container.Bind(big).To<string>().Bind(holder).As("HOLDER").Bind(gong).Bind(new Gong()));
        Assert.Same(big, shop.Any);
        Assert.Same(gong, shop.Direct);
        Assert.Same(gong, shop.Exact);
        Assert.Same(holder, shop.Holder);
        Assert.Same(MainGameController.Instance, shop.Controller);
        Assert.Equal(1, shop.Calls);
    }

    [Fact]
    public void Services_end_with_their_scene_and_can_be_meant_for_one()
    {
        var gong = new Gong();
        var shop = Open(container => container.Bind(gong).To<Shop>());
        Assert.Same(gong, shop.Exact);
        shop.Node.Destroy();
        var other = Open(container => container.Bind(gong).To(shop));
        Assert.Null(other.Exact);
        Assert.Throws<InvalidOperationException>(() => new DIContainer().As("x"));
    }
}
