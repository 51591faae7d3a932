/*
 * Names the doll's idle pose, her three wishes and three reactions.
 */
namespace Game.MiniGames.Pool.Sauna;

enum SaunaAnimationState { SitChair = 0, SitHappy = 1, SitTooCold = 2, SitTooHot = 3, SitWantAroma = 4, SitReactAroma = 5, SitFanReact = 6 }
