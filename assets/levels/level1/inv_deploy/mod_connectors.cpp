// Brown's and James's connectors: the same device twice. Its buttons turn a list of three contacts,
// and only the last one answers.
#include "assets/levels/level1/inv_deploy/items.h"
#include "assets/rules/item_zoom.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/lock.h"
#include "assets/story/contacts.h"
#include "assets/story/director.h"

namespace story::level1 {
namespace {

constexpr const char* kCaller = "assets/levels/level1/inv_deploy/shade_portret";
constexpr const char* kVozo = "assets/levels/level1/inv_deploy/vozo_portret";

// The hint marks the button that leads on to the call.
void ShowContact(const Director& director, int contact) {
  const bool last = contact == 3;
  scene::Set(director.Named("anm", "call_static"), {.active = last, .visible = last, .frame = 0});
  scene::Attach(director.Named("obj", "call_hint"), director.Named("obj", last ? "call" : "down"));
}

Contacts ContactsOf(const std::string& device, const std::string& sound) {
  const std::string place = "anm_deploy_inv_" + device + "_";
  return {.item = device,
          .sound = "level1/sfx/" + sound,
          .arrows = {place + "arrows_static_up", place + "arrows_static_down"},
          .list = place + "contacs_select",
          .height = 140,
          .shown = ShowContact};
}
Press NobodyAnswers(const std::string& device) {
  return {.object = "obj_deploy_inv_" + device + "_call",
          .when = !OnLastContact(device),
          .then = {Remark("bbt_connector_no_answer")}};
}

// The list and its buttons, once there is somebody in reach.
Steps ShowContacts(const std::string& device) {
  const std::string place = "deploy_inv_" + device + "_";
  return {Enable("obj_" + place + "up", "obj_" + place + "down", "obj_" + place + "call"),
          Show("obj_" + place + "contacs_select", "obj_" + place + "arrows",
               "anm_" + place + "button_up_add", "anm_" + place + "button_down_add")};
}

Steps Calling(const std::string& device) {
  const std::string place = "deploy_inv_" + device + "_";
  return {
      Delete("obj_" + place + "call", "obj_" + place + "call_hint", "anm_" + place + "call_static",
             "anm_" + place + "up_press", "anm_" + place + "down_press",
             "obj_" + place + "contacs_select", "obj_" + place + "arrows"),
      Show("anm_" + place + "outgoing_call")};
}

// After the call the icon is a way between the island and the puzzle of the photograph.
void Travel() {
  common::CloseSubRoomAll();
  common::GotoRoom(common::GetCurrentRoom() == "mg_story" ? "rm_frozenisland" : "mg_story");
}

}  // namespace

ItemView BrownConnector() {
  const Contacts contacts = ContactsOf("brownconnector", "aud_clk_brownconnector_call");
  const Step take_picture = [](Director& director) {
    director.Play({{"anm_deploy_inv_brownconnector_camera"}}, common::Locked());
  };
  return {
      .item = "brownconnector",
      .finished_by = {"get_connector"},
      .here =
          {Click{.event = "clk_brownconnector_on",
                 .pressed = "obj_deploy_inv_brownconnector_on",
                 .start = {Delete("anm_deploy_inv_brownconnector_on_static")},
                 .play = {{.object = "anm_deploy_inv_brownconnector_on_press",
                           .with = {{"anm_deploy_inv_brownconnector_connector_on"}}}},
                 .anywhere = {Delete("anm_brownconnector"), Icon("inv_connector_1")},
                 .scene = ShowContacts("brownconnector") +
                          Steps{Enable("obj_deploy_inv_brownconnector_close"),
                                Show("anm_deploy_inv_brownconnector_connector_screen",
                                     "anm_deploy_inv_brownconnector_interference"),
                                Delete("anm_deploy_inv_brownconnector_connector_on")}},
           ContactUp(contacts), ContactDown(contacts),
           Click{.event = "clk_brownconnector_call",
                 .pressed = "obj_deploy_inv_brownconnector_call",
                 .hint = "obj_deploy_inv_brownconnector_call_hint",
                 .remark = "bbt_deploy_inv_brownconnector_clk_call",
                 .start = Calling("brownconnector"),
                 .play = {{"anm_deploy_inv_brownconnector_call_press_2"}},
                 .anywhere = {Icon("inv_connector_2")},
                 .scene = {Delete("anm_deploy_inv_brownconnector_outgoing_call")},
                 .then = {Do("dlg_vodezuzmansion_shade")}},
           NobodyAnswers("brownconnector"),
           Talk{.event = "dlg_vodezuzmansion_shade",
                .lines = {{.icon = kCaller, .video = "vid_deploy_inv_brownconnector_shade_1_voc"}},
                .scene = {Delete("vid_deploy_inv_brownconnector_shade_1_voc"),
                          ShowEnd("anm_deploy_inv_brownconnector_camera")},
                .then = {Remark("bbt_brownconnector_after_vodezuzmansion_shade"), take_picture}},
           Click{
               .event = "clk_brownconnector_close",
               .pressed = "obj_deploy_inv_brownconnector_close",
               .start = {Delete("obj_deploy_inv_brownconnector", "obj_deploy_inv_brownconnector_up",
                                "obj_deploy_inv_brownconnector_down")},
               .play = {{"anm_deploy_inv_brownconnector_close", "device_close"}},
               .anywhere = {Icon("inv_jamesconnector_closed")},
               .scene = {Show("anm_deploy_inv_brownconnector_case_push"),
                         Enable("obj_deploy_inv_brownconnector_ticket"),
                         Delete("anm_deploy_inv_brownconnector_close")}},
           Says("deploy_inv_brownconnector_close", "brownconnector_clk_close",
                Undone("dlg_vodezuzmansion_shade")),
           Click{.event = "clk_brownconnector_ticket",
                 .pressed = "obj_deploy_inv_brownconnector_ticket",
                 .remark = "bbt_brownconnector_clk_ticket",
                 .play = {{"anm_deploy_inv_brownconnector_case_push"}},
                 .scene = {Uncover("brownticket", "connector")}},
           Pickup{.event = "get_brownticket"},
           Pickup{.event = "get_connector",
                  .anywhere = {Delete("obj_vodezuzmansion_call"),
                               If(Done("see_vodezuzmansion_drone_and_silhouette"),
                                  {Enable("obj_vodezuzmansion_gates")})}},
           // Nobody leaves the ticket behind.
           Press{.object = "spr_deploy_inv_brownconnector_connector",
                 .when = Undone("get_brownticket"),
                 .then = {Do("get_brownticket"), Do("get_connector")}}},
      .hooks = {.open = {If(Done("see_vodezuzmansion_drone_and_silhouette") &&
                                Undone("clk_brownconnector_on"),
                            {Remark("bbt_brownconnector_off")})}}};
}

// Away from the island there is nobody in reach.
ItemView JamesConnector() {
  const Contacts contacts = ContactsOf("jamesconnector", "aud_clk_jamesconnector_dwn");
  const Steps connected =
      ShowContacts("jamesconnector") + Steps{Delete("anm_deploy_inv_jamesconnector_no_connection")};
  const Step no_connection = [] { common::PlayAudio("voc", "level1/voc/aud_noconnection_vozo"); };

  return {
      .item = "jamesconnector",
      .plus = Undone("clk_jamesconnector_on") || Done("opn_frozenisland"),
      .here =
          {Click{.event = "clk_jamesconnector_open",
                 .pressed = "obj_deploy_inv_jamesconnector_open",
                 .play = {{"anm_deploy_inv_jamesconnector_connector_open"}},
                 .scene = {Enable("obj_deploy_inv_jamesconnector_on"),
                           Show("obj_deploy_inv_jamesconnector"),
                           Delete("anm_deploy_inv_jamesconnector_connector_open")}},
           Click{.event = "clk_jamesconnector_on",
                 .pressed = "obj_deploy_inv_jamesconnector_on",
                 .start = {Delete("anm_deploy_inv_jamesconnector_on_static")},
                 .play = {{.object = "anm_deploy_inv_jamesconnector_on_press",
                           .with = {{"anm_deploy_inv_jamesconnector_connector_on"}}}},
                 .scene = {Show("anm_deploy_inv_jamesconnector_connector_screen",
                                "anm_deploy_inv_jamesconnector_no_connection",
                                "anm_deploy_inv_jamesconnector_interference"),
                           Delete("anm_deploy_inv_jamesconnector_connector_on"),
                           If(Done("opn_frozenisland"), connected)},
                 .then = {If(
                     Undone("opn_frozenisland"),
                     {Remark("bbt_deploy_inv_jamesconnector_no_connection"), no_connection})}},
           ContactUp(contacts), ContactDown(contacts),
           Click{.event = "clk_jamesconnector_call",
                 .pressed = "obj_deploy_inv_jamesconnector_call",
                 .hint = "obj_deploy_inv_jamesconnector_call_hint",
                 .remark = "bbt_jamesconnector_clk_call",
                 .start = Calling("jamesconnector"),
                 .play = {{"anm_deploy_inv_jamesconnector_call_press_2"},
                          {.object = "vid_deploy_inv_jamesconnector_shade_on",
                           .sound = "level1/sfx/aud_open_connector"}},
                 .scene = {Delete("vid_deploy_inv_jamesconnector_shade_on",
                                  "anm_deploy_inv_jamesconnector_outgoing_call"),
                           Show("vid_deploy_inv_jamesconnector_shade")},
                 .then = {StopSound(kRing), Do("dlg_frozenisland_shade")}},
           NobodyAnswers("jamesconnector"),
           Talk{.event = "dlg_frozenisland_shade",
                .hint = "obj_deploy_inv_jamesconnector",
                .lines = {{.icon = kCaller, .video = "vid_deploy_inv_jamesconnector_shade_1_voc"},
                          {.icon = kVozo, .video = ""},
                          {.icon = kCaller, .video = "vid_deploy_inv_jamesconnector_shade_3_voc"}},
                .anywhere = {Set({.press = Travel}, "inv_jamesconnector"),
                             Delete("obj_frozenisland_clk_shade"),
                             OpenGate("gmg_frozenisland_story")},
                .then = {common_impl::HideDeployInv, GoTo("mg_story"),
                         Remark("bbt_jamesconnector_after_frozenisland_shade"),
                         Hide("anm_jamesconnector")}}},
      .hooks = {.pre_open = {If(Done("clk_jamesconnector_on", "opn_frozenisland"), connected)}}};
}

}  // namespace story::level1
