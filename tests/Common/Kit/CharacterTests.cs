using Tests.Engine;

namespace Tests.Common.Kit;

public class CharacterTests
{
    readonly HeadlessHost host = Stage.Start();
    readonly Skeleton doll;

    public CharacterTests() => doll = host.Scene.Root.Add("Doll").Add(new Skeleton("doll", "3_4"));

    [Fact]
    public void Two_quick_reactions_end_in_the_idle_animation()
    {
        var animator = doll.Node.Add(new AnimationControllerBase(doll));
        animator.SetAnimation("idle_1", loop: true);
        var reactions = doll.Node.Add(
            new CharacterReactions(animator, "laugh", "wave") { BreakableAnimations = ["idle_1"], TimeToPlay = (100, 100) });
        host.Run(0.5f);
        reactions.FastPlayReaction("laugh");
        host.Run(0.3f);
        reactions.FastPlayReaction("wave");
        Assert.Equal("wave", animator.CurrentAnimation);
        host.Run(animator.GetAnimationDuration("wave") + 0.2f);
        Assert.Equal("idle_1", animator.CurrentAnimation);
        Assert.True(reactions.IsPlaying);
        Assert.Equal("laugh", reactions.GetNextReaction());
    }

    /// <summary>A callback may start the same animation again, as in a series of jumps.</summary>
    [Fact]
    [ExpectError("no such thing")]
    public void An_end_calls_back_once_and_can_be_waited_for_anew()
    {
        var animator = doll.Node.Add(new AnimationControllerBase(doll));
        var jumps = 0;
        void Jump()
        {
            if (++jumps < 3) animator.SetAnimation("jump", loop: false, Jump, breakIfCurrent: true);
        }
        animator.SetAnimation("jump", loop: false, Jump);
        host.Run(animator.GetAnimationDuration("jump") * 4 + 0.5f);
        Assert.Equal(3, jumps);
        Assert.Equal(0, animator.GetAnimationDuration("no such thing"));
    }

    [Fact]
    public void An_animation_can_wait_its_turn_tells_its_moments_and_be_taken_away()
    {
        var animator = doll.Node.Add(new AnimationControllerBase(doll));
        var (name, moment) = doll.Data.AnimationsOf(doll.View).Where(animation => animation.Moments.Count > 0)
            .Select(animation => (animation.Name, animation.Moments[0])).First();
        var heard = new List<float>();
        animator.SetCallBackToEvent(moment.Name, () => heard.Add(doll.Playing()!.Time));
        animator.SetAnimation(name, loop: false);
        animator.AddAnimation("idle_1", loop: true);
        host.Run(animator.GetAnimationDuration(name) + 0.5f);
        Assert.Equal("idle_1", animator.CurrentAnimation);
        Assert.Equal(moment.Time, heard[0], 0.05f);
        Assert.InRange(animator.GetAnimationEventTime(moment.Name), 0, 10);
        animator.SetEmptyAnimation(0.2f);
        host.Run(0.5f);
        Assert.Null(animator.CurrentAnimation);
    }

    [Fact]
    public void A_track_can_be_paused_again_and_again()
    {
        var animator = doll.Node.Add(new AnimationControllerBase(doll));
        foreach (var animation in (string[])["wave", "jump"])
        {
            animator.SetAnimation(animation, loop: true);
            animator.SetTrackTimescale(2, 0);
            Assert.Equal(2, doll.Playing()!.Speed);
            animator.PauseTrack(0, true);
            animator.PauseTrack(0, true);
            Assert.Equal(0, doll.Playing()!.Speed);
        }
        animator.PauseTrack(0, false);
        Assert.Equal(2, doll.Playing()!.Speed);
    }

    [Fact]
    public void A_pool_doll_wears_the_players_swimsuit()
    {
        string Worn(string own)
        {
            MainGameController.Instance!.SetCurrentDollData(3, own);
            var node = new Node("Swimmer");
            node.Add(new Skeleton("doll", "3_4"));
            node.Add<DollsSkinController>();
            node.Add<PlayerSwimsuitSetter>();
            host.Scene.Root.Add(node);
            host.Step();
            return node.Require<Skeleton>().Worn("outfit");
        }
        Assert.Equal("swimsuit_0", Worn(""));
        Assert.Equal("swimsuit_2", Worn("outfit/swimsuit_2"));
    }

    [Theory]
    [InlineData("outfit/outfit_9", "outfit/swimsuit_1")] // trousers
    [InlineData("outfit/outfit_29", "outfit/swimsuit_1")] // shorts
    [InlineData("outfit/outfit_4", "outfit/swimsuit_0")] // a skirt
    public void Who_wears_trousers_or_shorts_swims_in_a_shirt_with_shorts(string outfit, string first) =>
        Assert.Equal(first, Swimwear.Fitting(outfit)[0]);

    [Theory]
    [InlineData("")]
    [InlineData("outfit/swimsuit_4")]
    public void No_two_dolls_in_the_pool_wear_the_same(string own)
    {
        MainGameController.Instance!.SetCurrentDollData(3, own);
        Skeleton[] swimmers = [.. Enumerable.Range(0, 5)
            .Select(guest => PoolDoll.AddTo(host.Scene.Root, default, 1, 0, guest).Node.Require<Skeleton>())];
        host.Step();
        Assert.Distinct(swimmers.Select(swimmer => swimmer.Worn("outfit")));
    }

    [Fact]
    public void A_doll_does_what_its_state_says()
    {
        var controller = doll.Node.Add(new AvatarSkeletalStateController(doll));
        foreach (var state in Enum.GetValues<AvatarState>().Where(state => state != AvatarState.None))
        {
            controller.ActivateState(state);
            Assert.NotNull(controller.CurrentState);
            host.Step();
        }
        var ended = 0;
        controller.GetAllStates(AvatarState.PoolHappy)[0].OnAllTracksComplete += () => ended++;
        controller.ActivateState(AvatarState.PoolHappy);
        host.Run(6);
        Assert.Equal(1, ended);
        Assert.Null(controller.ActivateState(AvatarState.None).CurrentState);
    }

    [Fact]
    public void A_state_tells_when_another_animation_takes_its_place_and_when_it_has_faded()
    {
        var (state, told) = (new SkeletalState(doll, "idle_1"), "");
        state.OnInterrupt += () => told += "interrupted ";
        state.OnEnd += () => told += "ended ";
        state.OnDispose += () => told += "gone ";
        state.Enter();
        host.Run(0.5f);
        doll.Play("wave");
        Assert.Equal("interrupted ", told);
        host.Run(0.5f);
        Assert.Equal("interrupted ended gone ", told);
        told = "";
        state.Exit();
        state.Enter();
        state.Exit();
        doll.Play("wave");
        host.Run(0.5f);
        Assert.Equal("ended ended ", told);
    }

    [Fact]
    public void Each_animation_of_a_state_ends()
    {
        var (state, ends) = (new SkeletalState(doll, "wave", "jump", "laugh") { Loop = false }, 0);
        state.OnEnd += () => ends++;
        state.Enter();
        host.Run(12);
        Assert.Equal(2, ends);
        doll.Play("idle_0");
        host.Run(0.5f);
        Assert.Equal(3, ends);
    }
}
