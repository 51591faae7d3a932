/*
 * Builds the room with two speakers, the player's current doll and a master dressed here, and then
 * runs their talk. They take turns, the doll first, each with a looping animation and a cloud for
 * a fixed time. Only after the last phrase is the game completed.
 */
using static Game.MiniGames.Salon.MakeUp.MakeupScene;

namespace Game.MiniGames.Salon.MakeUp;

/// <summary>The farewell of the doll and the make-up master, in pictures. The work is paid here. No way of the game leads here.</summary>
public sealed class FinishMakeUpScene : Scene
{
    const float Size = 1.1f, PhraseSeconds = 3;

    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Rim = StageArt.Room });
        Art.Put(Root, "back", order: -100);
        Art.Put(Root, "table", new(0, -4.6f), order: 40);
        var game = Root.Add(new MiniGameController
        {
            NextScene = Scenes.ReceptionFloor_1, WinPanelType = WinPanelType.Default,
            RewardCount = 20
        });
        var doll = Speaker.AddTo(Root.AddDoll(MainGameController.Instance?.currentDollSkin ?? 0, new(-2.5f, -6.6f), size: Size).Doll);
        var master = Speaker.AddTo(Root.Add("Master", new(2.5f, -6.6f)).Add(new Skeleton("doll")));
        master.Doll.Node.Scale = new(-Size, Size);
        master.Doll.Wear(new Dictionary<string, string> { ["hair"] = "hair_12", ["outfit"] = "outfit_9", ["mouth"] = "mouth_2" });
        game.Run(async () =>
        {
            var talk = EmojiDialogueData.LoadAny(Occasion.Farewell);
            // A talk with one phrase leaves the master silent; one with none completes the game at
            // once.
            for (var phrase = 0; phrase < Math.Min(2, talk.PhrasesCount); phrase++)
            {
                var (speaks, listens) = phrase == 0 ? (doll, master) : (master, doll);
                // The listener goes back to idle, or the doll would keep talking through the
                // master's phrase.
                listens.Doll.Play("idle_0", loop: true);
                speaks.Doll.Play("talk", loop: true);
                speaks.Cloud.Show(talk.GetDialoguePhrase(phrase).Phrase);
                await Delay.Seconds(PhraseSeconds);
                speaks.Cloud.Hide();
            }
            game.CompleteMiniGame();
        });
    }

    sealed record Speaker(Skeleton Doll, EmojiCloud Cloud)
    {
        public static Speaker AddTo(Skeleton doll)
        {
            // The cloud hangs beside the doll under the same parent, so the master's mirrored
            // scale doesn't flip it. From y = -6.6 it comes to -6.6 + 7.7 * 1.1 = 1.87.
            var place = doll.Node.Parent!.Add("Cloud", doll.Node.Position + new Vector2(0, 7.7f * Size));
            place.Scale = new(1.3f);
            return new(doll, place.Add(new EmojiCloud { IsSpeech = true }));
        }
    }
}
